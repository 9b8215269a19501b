/**
 * Fails the type check when a browser twin lacks an export of its phone module, or has it with
 * another type. The bundler picks the twin unseen, so nothing else would notice.
 *
 * Both files need the same ending: the bundler takes `x.ts` before it looks for `x.web.tsx`.
 */
type Twin<Phone, Browser extends Loose<Phone>> = [Phone, Browser];

/** Both may export a text or a flag of their own under one name. */
type Loose<Module> = {
  [Name in keyof Module]: Module[Name] extends string
    ? string
    : Module[Name] extends boolean
      ? boolean
      : Module[Name];
};

export type Twins = [
  Twin<typeof import('./alert'), typeof import('./alert.web')>,
  Twin<typeof import('./backButton'), typeof import('./backButton.web')>,
  Twin<typeof import('./browser'), typeof import('./browser.web')>,
  Twin<typeof import('./camera'), typeof import('./camera.web')>,
  Twin<typeof import('./caret'), typeof import('./caret.web')>,
  Twin<typeof import('./chat'), typeof import('./chat.web')>,
  Twin<typeof import('./composing'), typeof import('./composing.web')>,
  Twin<typeof import('./crashReports'), typeof import('./crashReports.web')>,
  Twin<typeof import('./dateTimePicker'), typeof import('./dateTimePicker.web')>,
  Twin<typeof import('./decodeText'), typeof import('./decodeText.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./fetchOnceDrawn'), typeof import('./fetchOnceDrawn.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<
    typeof import('./featureFlags/flagService'),
    typeof import('./featureFlags/flagService.web')
  >,
  Twin<typeof import('./fonts'), typeof import('./fonts.web')>,
  Twin<typeof import('./gestureRoot'), typeof import('./gestureRoot.web')>,
  Twin<typeof import('./signIn/authSession'), typeof import('./signIn/authSession.web')>,
  Twin<typeof import('./signIn/googleSignIn'), typeof import('./signIn/googleSignIn.web')>,
  Twin<typeof import('./imageLibrary'), typeof import('./imageLibrary.web')>,
  Twin<typeof import('./layers'), typeof import('./layers.web')>,
  Twin<typeof import('./listRow'), typeof import('./listRow.web')>,
  Twin<typeof import('./localFile'), typeof import('./localFile.web')>,
  Twin<typeof import('./modal'), typeof import('./modal.web')>,
  Twin<typeof import('./onlyTab'), typeof import('./onlyTab.web')>,
  Twin<typeof import('./pageExit'), typeof import('./pageExit.web')>,
  Twin<typeof import('./permissions'), typeof import('./permissions.web')>,
  Twin<typeof import('./photoEditor'), typeof import('./photoEditor.web')>,
  Twin<typeof import('./picture/cachedPictures'), typeof import('./picture/cachedPictures.web')>,
  Twin<typeof import('./picture/Picture'), typeof import('./picture/Picture.web')>,
  Twin<typeof import('./pushNotifications'), typeof import('./pushNotifications.web')>,
  Twin<typeof import('./reducedMotion'), typeof import('./reducedMotion.web')>,
  Twin<typeof import('./scrolling'), typeof import('./scrolling.web')>,
  Twin<typeof import('./secureStore'), typeof import('./secureStore.web')>,
  Twin<typeof import('./signIn/signInWindow'), typeof import('./signIn/signInWindow.web')>,
  Twin<typeof import('./slider'), typeof import('./slider.web')>,
  Twin<typeof import('./surveys'), typeof import('./surveys.web')>,
  Twin<typeof import('./systemBars'), typeof import('./systemBars.web')>,
  Twin<typeof import('./trackingConsent'), typeof import('./trackingConsent.web')>,
  Twin<typeof import('./updates'), typeof import('./updates.web')>,
];
