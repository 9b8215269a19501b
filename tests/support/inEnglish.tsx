import { IntlProvider } from 'react-intl';
import type { ReactElement } from 'react';

import { BottomSheetHost } from 'app/components/BottomSheetMenu/BottomSheetHost';
import { formatterSettings } from 'app/utils/formatterSettings';

/** For components whose texts come from the language provider. */
export const inEnglish = (element: ReactElement) => (
  <IntlProvider {...formatterSettings('en')}>
    {element}
    <BottomSheetHost />
  </IntlProvider>
);
