import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { Layout } from 'app/utils/layout';

import { AboutCard } from './AboutCard';
import { SkillsCard } from './SkillsCard';

interface Props {
  account: Partial<Read<Account>>;
  isOwnProfile?: boolean;
  /** Stands where something may be unknown, as long as the profile wasn't loaded. */
  missing?: ReactNode;
}

export function ProfileAboutTab({ account, isOwnProfile = false, missing }: Props) {
  return (
    <View style={styles.cards}>
      <AboutCard profileAccount={account} isOwnProfile={isOwnProfile} />
      <SkillsCard skills={account.skills} isOwnProfile={isOwnProfile} missing={missing} />
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  cards: { gap, padding: gap, paddingBottom: 2 * gap },
});
