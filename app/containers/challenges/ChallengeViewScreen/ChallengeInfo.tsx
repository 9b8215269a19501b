import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useIntl } from 'react-intl';

import { Card } from 'app/components/Card/Card';
import { Chips } from 'app/components/Chips/Chips';
import { Icon } from 'app/components/Icon/Icon';
import { SectionLabel } from 'app/components/SectionLabel/SectionLabel';
import { SCALES, Typography } from 'app/components/Typography/Typography';
import { UserListItem } from 'app/components/UserListItem/UserListItem';
import type { CurrentChallenge } from 'app/data/challenges/selectors';
import { recordOf, recordsOf, type Related } from 'app/data/framework';
import { typeface } from 'app/platform/fonts';
import { categoryText } from 'app/utils/categoryText';
import { DAY_FORMAT } from 'app/utils/dates';
import { getUserFullName } from 'app/utils/getUserFullName';
import { Layout } from 'app/utils/layout';
import { messageScope } from 'app/utils/messages';
import { Theming } from 'app/utils/theming';
import type { Time } from 'app/utils/types';

import { useOpenChallenge } from './useOpenChallenge';

const messages = messageScope('tovima.containers.ChallengeInfo', {
  active: { id: 'status.active', text: 'Active' },
  startsSoon: { id: 'status.startsSoon', text: 'Starts soon' },
  closed: { id: 'status.closed', text: 'Closed' },
  startDate: 'Start date',
  finishDate: 'Finish date',
  description: 'Description',
  owner: 'Owner',
  kpi: 'KPI',
  category: 'Category',
  objective: 'Objective',
  location: 'Location',
  tags: 'Tags',
  rewards: 'Rewards',
});

/** What the challenge is about, to read only. */
export function ChallengeInfo() {
  const intl = useIntl();
  const text = (key: keyof typeof messages) => intl.formatMessage(messages[key]);
  const { challenge } = useOpenChallenge();
  const { startAt, endAt, categories = [], businessUnit, countries, sites } = challenge;
  const owner = recordOf(challenge.account);
  const dateText = (time?: Time) => (time ? intl.formatDate(time, DAY_FORMAT) : '');
  return (
    <Card style={styles.card}>
      <Typography style={styles.status}>{text(statusOf(challenge))}</Typography>
      <View style={styles.dates}>
        <ChallengeDateItem titleText={text('startDate')} dateText={dateText(startAt)} />
        <ChallengeDateItem titleText={text('finishDate')} dateText={dateText(endAt)} />
      </View>
      <TextSection title={text('description')} value={challenge.description} />
      <Section title={text('owner')}>
        <UserListItem
          padding={0}
          photo={owner?.photo}
          name={getUserFullName(owner)}
          disableCoachLoadBalance
        />
      </Section>
      <TextSection title={text('kpi')} value={challenge.KPIs} />
      <ChipSection
        title={text('category')}
        values={categories.map((category) => categoryText(category, intl))}
      />
      <ChipSection title={text('objective')} values={namesOf(challenge.objectives)} />
      <ChipSection
        title={text('location')}
        values={[...namesOf([businessUnit]), ...namesOf(countries), ...namesOf(sites)]}
      />
      <ChipSection title={text('tags')} values={namesOf(challenge.siteAttributes)} />
      <TextSection title={text('rewards')} value={challenge.rewardsText} />
    </Card>
  );
}

/** Without two dates that can be read a challenge is closed. */
export function statusOf({ startAt = '', endAt = '' }: Partial<CurrentChallenge>) {
  const now = Date.now();
  if (now < Date.parse(startAt)) return 'startsSoon';
  return Date.parse(startAt) <= now && now <= Date.parse(endAt) ? 'active' : 'closed';
}

const namesOf = (list?: (Related<{ name: string }> | null | undefined)[]) =>
  recordsOf(list?.flatMap((one) => one ?? [])).flatMap(({ name }) => name || []);

interface DateProps {
  titleText: string;
  dateText: string;
}

const ChallengeDateItem = ({ titleText, dateText }: DateProps) => (
  <View style={styles.date}>
    <SectionLabel>{titleText}</SectionLabel>
    <View style={styles.dateRow}>
      <Icon family="community" name="calendar" size={40} color={Theming.color.ui[500]} />
      <Typography scale={SCALES.BODY2} style={styles.dateText}>
        {dateText}
      </Typography>
    </View>
  </View>
);

const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View>
    <SectionLabel>{title}</SectionLabel>
    {children}
  </View>
);

const TextSection = ({ title, value }: { title: string; value?: string | null }) =>
  value ? (
    <Section title={title}>
      <Typography scale={SCALES.BODY2}>{value}</Typography>
    </Section>
  ) : null;

const ChipSection = ({ title, values }: { title: string; values: string[] }) =>
  values.length > 0 ? (
    <Section title={title}>
      <Chips values={values} />
    </Section>
  ) : null;

const gap = Layout.scalableHeight(16);

const styles = StyleSheet.create({
  card: { margin: gap, padding: gap, gap: 1.5 * gap },
  status: { ...typeface('Inter-Bold'), fontSize: gap, lineHeight: 1.5 * gap },
  dates: { flexDirection: 'row', gap: gap / 2 },
  date: { flex: 1 },
  dateRow: { flexDirection: 'row', alignItems: 'center', gap: gap / 4 },
  dateText: { flexShrink: 1 },
});
