import type { ComponentProps } from 'react';

import { Chip } from 'app/components/Chip/Chip';
import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Theming } from 'app/utils/theming';

interface Props extends ComponentProps<typeof Chip> {
  account: Read<Account>;
}

/** A person by photo and name; who has not joined yet is dimmed. */
export const AccountChip = ({ account, ...chip }: Props) => (
  <Chip
    backgroundColor={Theming.color.white}
    borderColor={Theming.color.ui[300]}
    {...chip}
    type="user"
    image={account.photo}
    value={getUserFullName(account)}
    inactive={account.status === 'pending' || account.status === 'created'}
  />
);
