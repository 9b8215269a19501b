import type { ReactNode } from 'react';

/** A browser's bars are its own. */
export const SystemBars = ({ children }: { children: ReactNode }) => <>{children}</>;
