import type { ReactNode } from 'react';

import { SCALES, Typography } from 'app/components/Typography/Typography';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

interface Props {
  children: ReactNode;
  marginTop?: number;
}

/** Names what follows on a card. */
export const SectionLabel = ({ children, marginTop = 0 }: Props) => (
  <Typography
    scale={SCALES.LABEL}
    color={Theming.color.ui[700]}
    style={{ marginTop, marginBottom: Layout.scalableHeight(8) }}
  >
    {children}
  </Typography>
);
