/*
 * Wraps an element for rendering in a test: its texts come from one English formatter that all
 * calls share, and a bottom sheet host is mounted after it.
 */
import type { ReactElement } from 'react';
import { RawIntlProvider } from 'react-intl';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { createFormatter } from 'app/utils/createFormatter';

/** For components whose texts come from the language provider. */
export const inEnglish = (element: ReactElement) => <English>{element}</English>;

const formatter = createFormatter('en');

const English = ({ children }: { children: ReactElement }) => (
  <RawIntlProvider value={formatter}>
    {children}
    <BottomSheetHost />
  </RawIntlProvider>
);
