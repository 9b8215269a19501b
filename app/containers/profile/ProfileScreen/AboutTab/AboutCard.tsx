import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Chips } from 'app/components/Chips/Chips';
import { Icon, type IconProps } from 'app/components/Icon/Icon';
import { SectionLabel } from 'app/components/SectionLabel/SectionLabel';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Account } from 'app/data/accounts/types';
import { recordOf, recordsOf, type Read } from 'app/data/framework';
import { capitalized } from 'app/utils/capitalized';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';

import { ProfileSectionCard } from '../ProfileSectionCard';
import { EditButton } from './EditButton';

const messages = messageScope('tovima.containers.Profile.About.AboutCard', {
  about: 'About',
  location: 'Location',
  tags: 'Tags',
});

interface Props {
  profileAccount: Partial<Read<Account>>;
  isOwnProfile?: boolean;
}

/** Who somebody is, and where. */
export function AboutCard({ profileAccount, isOwnProfile = false }: Props) {
  const { formatMessage } = useIntl();
  const { email, position, employeeId, businessUnit, country, site, siteAttributes } =
    profileAccount;
  const places = [businessUnit, country, site].flatMap((place) => recordOf(place)?.name || []);
  const tags = recordsOf(siteAttributes).flatMap(({ name }) => name || []);
  const title = formatMessage(messages.about);
  return (
    <ProfileSectionCard
      title={title}
      titleRight={isOwnProfile && <EditButton title={title} editor="EditProfileScreen" />}
    >
      <InfoRow icon={{ name: 'email' }} text={email} />
      <InfoRow icon={{ name: 'work' }} text={capitalized(position ?? '')} />
      {isOwnProfile && (
        <InfoRow icon={{ family: 'community', name: 'card-account-details' }} text={employeeId} />
      )}
      <SectionLabel marginTop={gap / 2}>{formatMessage(messages.location)}</SectionLabel>
      <Chips values={places} />
      {tags.length > 0 && (
        <>
          <SectionLabel marginTop={gap}>{formatMessage(messages.tags)}</SectionLabel>
          <Chips values={tags} />
        </>
      )}
    </ProfileSectionCard>
  );
}

type Glyph = IconProps extends infer Kind
  ? Kind extends IconProps
    ? Pick<Kind, 'family' | 'name'>
    : never
  : never;

function InfoRow({ icon, text }: { icon: Glyph; text?: string }) {
  if (!text) return null;
  return (
    <View style={styles.row}>
      <Icon {...icon} size={24} color={Theming.color.ui[500]} />
      <Typography scale={SCALES.BODY2} style={styles.text}>
        {text}
      </Typography>
    </View>
  );
}

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap, marginBottom: gap },
  text: { flexShrink: 1 },
});
