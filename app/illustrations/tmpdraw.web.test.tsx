import { writeFileSync } from 'node:fs';
import { renderToStaticMarkup } from 'react-dom/server';
import { AchievementsIllustration } from './AchievementsIllustration';
import { NoRecentCompletionIllustration } from './NoRecentCompletionIllustration';
it('draws', () => {
  writeFileSync(
    '/tmp/profile-pics.html',
    `<body style="margin:8px;background:#fff">${renderToStaticMarkup(
      <>
        <NoRecentCompletionIllustration width={600} height={600} />
        <AchievementsIllustration width={600} height={600} />
      </>,
    )}`,
  );
});
