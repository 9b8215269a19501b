import { Padded } from '../../../tests/gallery/Padded';
import { SCALES, Typography } from './Typography';

const german = 'Donaudampfschifffahrtselektrizitätenhauptbetriebswerkbauunterbeamtengesellschaft';
const japanese =
  '改善提案の内容を確認してから、担当者に共有してください。承認されると通知が届きます。';

export const gallery = {
  Scales: (
    <Padded>
      {Object.values(SCALES).map((scale) => (
        <Typography key={scale} scale={scale}>
          {scale} Ägypten 改善
        </Typography>
      ))}
    </Padded>
  ),
  'Long words, on one line too': (
    <Padded>
      <Typography scale={SCALES.H5}>{german}</Typography>
      <Typography scale={SCALES.BODY1} numberOfLines={1}>
        {german}
      </Typography>
    </Padded>
  ),
  'Runs of one paragraph': (
    <Padded>
      <Typography scale={SCALES.BODY2}>
        <Typography scale={SCALES.BODY2} color="#E12E2D">
          Missing fields:{' '}
        </Typography>
        {japanese}
      </Typography>
    </Padded>
  ),
};
