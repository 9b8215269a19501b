/*
 * Draws blank boxes in the frame of a home section, as many as ROWS says, in a row for tesks and
 * in a column for the others.
 */
import { StyleSheet, View } from 'react-native';

import { Layout } from 'app/utils/layout';
import { Theming } from 'app/utils/theming';

import { ROWS } from './ActiveChallengesSection';
import { SectionFrame } from './SectionFrame';

interface Props {
  title: string;
  buttonText: string;
  onButtonPress: () => void;
  /**
   * Also the name of the style that gives a blank its size, so a new value needs an entry in
   * styles.
   */
  of: 'tesks' | 'challenges' | 'findings';
}

/** Holds the place of a section until it is known what stands in it. */
export function LoadingSection({ of, ...frame }: Props) {
  return (
    <SectionFrame {...frame}>
      <View style={of === 'tesks' ? styles.line : styles.column}>
        {Array.from({ length: ROWS }, (_, i) => (
          <View key={i} style={[styles.blank, styles[of]]} />
        ))}
      </View>
    </SectionFrame>
  );
}

const gap = Layout.scalableHeight(8);
const inset = Layout.scalableHeight(12);

/**
 * Blanks for tesks keep 76% of the width and do not shrink, so a second one would reach 152% and
 * is cut off at the edge.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap, paddingLeft: inset, overflow: 'hidden' },
  column: { gap, paddingHorizontal: inset, paddingBottom: gap },
  blank: { borderRadius: Layout.scalableHeight(4), backgroundColor: Theming.color.ui[200] },
  tesks: { flexShrink: 0, width: '76%', height: Layout.scalableHeight(222) },
  challenges: { height: Layout.scalableHeight(85) },
  findings: { height: Layout.scalableHeight(112) },
});
