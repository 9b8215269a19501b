import { ScrollView, StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Icon } from 'app/components/Icon/Icon';
import type { mediaObject } from 'app/components/propShapes';
import { Touchable } from 'app/components/Touchable/Touchable';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserPicture } from 'app/components/UserPicture/UserPicture';
import type { TeamPickerParams } from 'app/services/navigation/editorParams';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { AppConfig } from 'app/utils/config';
import { disc } from 'app/utils/disc';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { messages } from './messages';

/** Whoever works on an item; any field may be missing. */
interface TeamMember {
  id?: Id;
  /** Else the names below, or the e-mail address. */
  name?: string;
  displayname?: string;
  familyname?: string;
  email?: string;
  photo?: mediaObject | string | null;
}

export interface TeamProps {
  owner?: TeamMember | null;
  coach?: TeamMember | null;
  collaborators?: (TeamMember | null)[];
  /** The team can't be changed from here. */
  readOnly?: boolean;
  /** The screen that changes the team. */
  addTeamRouteName?: 'AddImprovementIdeaTeam' | 'AddQuickActionTeam';
}

type Tab = TeamPickerParams['tabIndex'];

const COACH = 0;
const COLLABORATORS = 1;
const NOBODY: TeamMember = {};
const NO_ONES: TeamMember[] = [];

/** The people of an item side by side, with a way to have more of them. */
export function TeamMembersRow({
  owner = NOBODY,
  coach = null,
  collaborators = NO_ONES,
  readOnly = false,
  addTeamRouteName,
}: TeamProps) {
  const { formatMessage } = useIntl();
  const { navigate } = useNavigation();
  const open =
    readOnly || !addTeamRouteName
      ? undefined
      : (tabIndex: Tab) => () => navigate(addTeamRouteName, { tabIndex });
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {owner && <MemberTile role={formatMessage(messages.owner)} member={owner} />}
      {coach && (
        <MemberTile role={formatMessage(messages.coach)} member={coach} onPress={open?.(COACH)} />
      )}
      {collaborators.map(
        (member, index) =>
          member && (
            <MemberTile
              key={member.id ?? index}
              role={formatMessage(messages.collaborator)}
              member={member}
              onPress={open?.(COLLABORATORS)}
            />
          ),
      )}
      {open && collaborators.length < AppConfig.maxTeskCollaborators && (
        <Touchable
          withFeedback
          style={styles.tile}
          onPress={open(coach ? COLLABORATORS : COACH)}
          testID="team-members__add"
        >
          <View style={styles.addDisc}>
            <Icon name="person-add" size={18} color={ui[700]} />
          </View>
          <Typography scale={SCALES.LABEL} color={ui[500]}>
            {formatMessage(messages.addTeam)}
          </Typography>
        </Touchable>
      )}
    </ScrollView>
  );
}

interface TileProps {
  role: string;
  member: TeamMember;
  onPress?: () => void;
}

function MemberTile({ role, member, onPress }: TileProps) {
  const content = (
    <>
      <UserPicture photo={member.photo} size={PICTURE} />
      <View>
        <Typography scale={SCALES.LABEL} color={ui[500]} numberOfLines={1}>
          {role}
        </Typography>
        <Typography
          scale={SCALES.LABEL}
          color={Theming.color.white}
          numberOfLines={1}
          style={styles.name}
        >
          {member.name || getUserFullName(member)}
        </Typography>
      </View>
    </>
  );
  if (!onPress) return <View style={styles.tile}>{content}</View>;
  return (
    <Touchable withFeedback style={styles.tile} onPress={onPress}>
      {content}
    </Touchable>
  );
}

const { ui } = Theming.color;
const PICTURE = 32;

const styles = StyleSheet.create({
  row: {
    gap: Layout.scalableHeight(16),
    paddingHorizontal: Layout.scalableHeight(16),
    paddingBottom: Layout.scalableHeight(12),
  },
  tile: { flexDirection: 'row', alignItems: 'center', gap: Layout.scalableHeight(8) },
  name: { maxWidth: Layout.vw(50) },
  addDisc: {
    ...disc(PICTURE),
    backgroundColor: ui[300],
  },
});
