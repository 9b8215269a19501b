import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Header } from 'app/components/Header/Header';
import { SafeAreaContainer } from 'app/components/SafeAreaContainer/SafeAreaContainer';
import { useSystemBars } from 'app/components/SystemBars/useSystemBars';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { Theming } from 'app/utils/theming';

interface Props extends Pick<
  ComponentProps<typeof Header>,
  'title' | 'leftIconName' | 'mainActionText' | 'rightIconName' | 'onRightPress' | 'rightRender'
> {
  /** Leaves the page; without it the page closes itself. */
  onClose?: () => void;
  children: ReactNode;
}

/** A whole white screen under its bar, with nothing to lose when it closes. */
export function HeaderPage({ onClose, children, ...header }: Props) {
  const navigation = useNavigation();
  useSystemBars();
  return (
    <SafeAreaContainer style={styles.page}>
      <Header
        {...header}
        backgroundColor={Theming.color.white}
        onLeftPress={onClose ?? (() => navigation.pop())}
      />
      {children}
    </SafeAreaContainer>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Theming.color.white } });
