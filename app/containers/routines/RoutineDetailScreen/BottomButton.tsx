import { Button } from 'app/components/Button/Button';
import { FootBar } from 'app/components/FootBar/FootBar';

interface Props {
  title: string;
  onPress: () => void;
}

/** What can be done with the whole routine. */
export const BottomButton = (button: Props) => (
  <FootBar>
    <Button fluid {...button} />
  </FootBar>
);
