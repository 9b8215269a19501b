import { StyleSheet, View } from 'react-native';

import type { Challenge } from 'app/data/challenges/types';
import type { Stored } from 'app/data/framework';
import { Layout } from 'app/utils/layout';

import { ChallengeRow } from './ChallengeRow';
import { SectionFrame } from './SectionFrame';

interface Props {
  challenges: Stored<Challenge>[];
  title: string;
  buttonText: string;
  onButtonPress: () => void;
}

export const ROWS = 3;

export function ActiveChallengesSection({ challenges, ...frame }: Props) {
  return (
    <SectionFrame {...frame}>
      <View style={styles.rows}>
        {challenges.slice(0, ROWS).map(({ _id, name, photo, endAt }) => (
          <ChallengeRow key={_id} id={_id} name={name} photo={photo?.localPath} endAt={endAt} />
        ))}
      </View>
    </SectionFrame>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: Layout.scalableHeight(12) } });
