import { SCALES, Typography } from 'app/components/Typography/Typography';
import type { Person } from 'app/data/accounts/types';
import { useIsMeant } from 'app/platform/pressable';
import { useNavigation } from 'app/services/navigation/useNavigation';
import { setAccountIdForProfile } from 'app/state/appState/actions';
import { useActions } from 'app/state/hooks';
import { getUserFullName } from 'app/utils/getUserFullName';
import { openURL } from 'app/utils/openURL';
import { Theming } from 'app/utils/theming';
import type { Id } from 'app/utils/types';

import { textRuns } from './textRuns';

interface Props {
  text: string;
  /** Those whom the text mentions. */
  accounts: Person[];
}

/** A comment's text; links and mentioned people open when they are pressed. */
export function CommentText({ text, accounts }: Props) {
  const navigation = useNavigation();
  const setProfile = useActions(setAccountIdForProfile);
  const isMeant = useIsMeant();

  const nameOf = (id: Id) => getUserFullName(accounts.find(({ _id }) => _id === id));

  function openProfile(id: Id) {
    setProfile(id);
    navigation.navigate('ProfileScreen');
  }

  return (
    <Typography scale={SCALES.BODY2} allowFontScaling={false}>
      {textRuns(text).map(({ text: plain, url, mentioned }, i) => {
        if (!url && !mentioned) return plain;
        return (
          <Typography
            key={i}
            role="link"
            scale={SCALES.BODY2}
            color={Theming.color.blue[300]}
            allowFontScaling={false}
            onPress={(event) => {
              if (!isMeant(event?.nativeEvent)) return;
              if (url) void openURL(url);
              else openProfile(mentioned!);
            }}
          >
            {mentioned ? nameOf(mentioned) : plain}
          </Typography>
        );
      })}
    </Typography>
  );
}
