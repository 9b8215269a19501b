import { OptionRow, type OptionRowProps } from 'app/components/OptionRow/OptionRow';
import {
  ChallengeListItem,
  type ChallengeListItemProps,
} from 'app/containers/items/ChallengeListItem/ChallengeListItem';

export interface SettingsOptionRowProps extends Omit<OptionRowProps, 'children'> {
  challenge?: ChallengeListItemProps | null;
}

/** A setting of an item; the challenge that it belongs to stands there with its picture. */
export function SettingsOptionRow({ challenge, ...row }: SettingsOptionRowProps) {
  return (
    <OptionRow {...row}>
      {challenge && <ChallengeListItem {...challenge} disabled={row.isLocked} />}
    </OptionRow>
  );
}
