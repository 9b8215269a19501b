import { StyleSheet, View } from 'react-native';

import type { Account } from 'app/data/accounts/types';
import type { Read } from 'app/data/framework';
import { Layout } from 'app/utils/layout';

import { AboutCard } from './AboutCard';
import { SkillsCard } from './SkillsCard';

interface Props {
  account: Partial<Read<Account>>;
  isOwnProfile?: boolean;
}

export function ProfileAboutTab({ account, isOwnProfile = false }: Props) {
  return (
    <View style={styles.cards}>
      <AboutCard profileAccount={account} isOwnProfile={isOwnProfile} />
      <SkillsCard skills={account.skills} isOwnProfile={isOwnProfile} />
    </View>
  );
}

const gap = Layout.scalableHeight(8);

const styles = StyleSheet.create({
  cards: { gap, padding: gap, paddingBottom: 2 * gap },
});
