import { Banner } from 'app/components/Banner/Banner';
import type { BannerAction } from 'app/components/Banner/BannerActions';

interface Props {
  text: string;
  visible: boolean;
  actions?: BannerAction[];
}

export function OfflineBanner({ text, visible, actions }: Props) {
  return <Banner iconName="wifi-off" message={text} visible={visible} actions={actions} />;
}
