/** The Azure AD session as the sign-in adapter hands it over. */
export interface AzureSession {
  accessToken: string;
  expireOn?: number; // time in milliseconds; absent: due for renewal
  userId?: string;
}

/** The right to store media in the organisation's Azure Blob Storage. */
export interface AzureStorage {
  accessToken: string;
  expireOn?: number;
}

/** The reply to the sign-in request is laid over the record too; nobody reads that part. */
export interface AzureState {
  isPending?: boolean;
  error?: unknown;
  session?: AzureSession | null;
  user?: Record<string, unknown> | null;
  storage?: AzureStorage | null; // null: the organisation keeps its media elsewhere
}

export interface SessionState {
  current: string; // the session token; "" when nobody is signed in
  isSharedDevice: boolean;
  deviceToken?: string; // the push token as the back end confirmed it
  azure: AzureState;
}

/** What the back end needs to know of a session that ends. */
export interface LeftSession {
  sessionToken: string;
  deviceToken?: string;
}

export interface AzureLogin {
  onCancel?: () => void;
  skipNavigation?: boolean; // stay on the current screen after success
}

export interface Credentials {
  email: string;
  password: string;
}

export interface RegistrationForm extends Credentials {
  passwordConfirmation: string;
  firstName: string;
  lastName: string;
  receiveEmailNotifications: boolean;
  receiveEmailReports: boolean;
  tocsHasAccepted: boolean;
}

export interface Registration extends Credentials {
  passwordAgain: string;
  displayname: string;
  familyname: string;
  receiveEmailNotifications: boolean;
  receiveEmailReports: boolean;
  tocsHasAccepted: boolean;
}
