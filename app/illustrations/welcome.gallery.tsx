import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AppUpgradeIllustration } from './AppUpgradeIllustration';
import { IsotypeLogo } from './IsotypeLogo';
import { WelcomeSlide1Illustration } from './WelcomeSlide1Illustration';
import { WelcomeSlide2Illustration } from './WelcomeSlide2Illustration';
import { WelcomeSlide3Illustration } from './WelcomeSlide3Illustration';
import { WordmarkLogo } from './WordmarkLogo';

const Night = ({ height, children }: { height: number; children: ReactNode }) => (
  <View style={{ height, flexDirection: 'row', gap: 8, padding: 24, backgroundColor: '#0C243F' }}>
    {children}
  </View>
);

const full = { width: '100%', height: '100%' };

export const gallery = {
  'Logo marks': (
    <Night height={88}>
      <View style={{ width: IsotypeLogo.width, height: IsotypeLogo.height }}>
        <IsotypeLogo />
      </View>
      <View style={{ width: WordmarkLogo.width, height: WordmarkLogo.height, marginTop: 9 }}>
        <WordmarkLogo />
      </View>
    </Night>
  ),
  'First welcome slide': (
    <Night height={340}>
      <WelcomeSlide1Illustration {...full} />
    </Night>
  ),
  'Second welcome slide': (
    <Night height={310}>
      <WelcomeSlide2Illustration {...full} />
    </Night>
  ),
  'Third welcome slide': (
    <Night height={340}>
      <WelcomeSlide3Illustration {...full} />
    </Night>
  ),
  'All slides at their own size': (
    <Night height={214}>
      <WelcomeSlide1Illustration />
      <WelcomeSlide2Illustration />
      <WelcomeSlide3Illustration />
    </Night>
  ),
  'App upgrade': <AppUpgradeIllustration />,
};
