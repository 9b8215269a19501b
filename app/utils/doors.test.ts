import * as browser from 'app/platform/browser';
import * as files from 'app/platform/files';

import { AppConfig } from './config';
import { FS } from './fs';
import { openPrivacyPolicyPage, openTermsOfServicePage } from './legalPages';
import { openURL } from './openURL';

jest.mock('app/platform/browser');
jest.mock('app/platform/files', () => ({ fileExists: jest.fn(), removeFile: jest.fn() }));

it('opens the legal pages inside the app, or outside where it cannot show pages', async () => {
  jest.mocked(browser.isBrowserAvailable).mockResolvedValueOnce(true).mockResolvedValueOnce(false);
  await openTermsOfServicePage();
  await openPrivacyPolicyPage();
  expect(browser.openInBrowser).toHaveBeenCalledWith(`${AppConfig.websiteURL}/terms-of-service/`);
  expect(browser.openWithSystem).toHaveBeenCalledWith(`${AppConfig.websiteURL}/privacy-policy`);
});

it.each([
  [' www.example.com/terms ', 'http://www.example.com/terms'],
  ['HTTPS://example.com', 'HTTPS://example.com'],
  ['javascript:alert(1)', 'http://javascript:alert(1)'],
  ['file:///etc/hosts', 'http://file:///etc/hosts'],
  ['intent://scan#Intent;end', 'http://intent://scan#Intent;end'],
])('opens "%s" as a page or not at all', async (written, address) => {
  jest.mocked(browser.isBrowserAvailable).mockResolvedValueOnce(false);
  await openURL(written);
  expect(browser.openWithSystem).toHaveBeenLastCalledWith(address);
});

it('deletes a file that is there, and never fails', async () => {
  const warned = jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(console, 'debug').mockReturnValue();
  jest.mocked(files.fileExists).mockImplementation(async (path) => path !== '/gone');
  await FS.deleteFile('');
  await FS.deleteFile('/gone');
  expect(files.removeFile).not.toHaveBeenCalled();
  await FS.deleteFile('/photo.jpg');
  expect(files.removeFile).toHaveBeenCalledWith('/photo.jpg');

  jest.mocked(files.removeFile).mockRejectedValueOnce(new Error('Disk is read-only'));
  await FS.deleteFile('/photo.jpg');
  expect(warned).toHaveBeenCalledWith('Disk is read-only');
  jest.restoreAllMocks();
});
