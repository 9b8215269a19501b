/**
 * Fails the type check when a browser twin lacks an export of its phone module, or has it with
 * another type. The bundler picks the twin unseen, so nothing else would notice.
 */
type Twin<Phone, Browser extends Phone> = [Phone, Browser];

export type Twins = [
  Twin<typeof import('./alert'), typeof import('./alert.web')>,
  Twin<typeof import('./backButton'), typeof import('./backButton.web')>,
  Twin<typeof import('./browser'), typeof import('./browser.web')>,
  Twin<typeof import('./dateTimePicker'), typeof import('./dateTimePicker.web')>,
  Twin<typeof import('./device'), typeof import('./device.web')>,
  Twin<typeof import('./files'), typeof import('./files.web')>,
  Twin<typeof import('./secureStore'), typeof import('./secureStore.web')>,
];
