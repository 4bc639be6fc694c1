import { useTranslation } from 'react-i18next';

import { scene } from '@ui/pictures/scene';
import { Circle, G, Path, Rect } from '@ui/primitives/svg';

import { SettingsIntro } from '../components/SettingsIntro';

const FamilyOnCouchPicture = scene(({ blue, faint, paper, teal, warm }) => (
  <G>
    <Rect x={48} y={82} width={124} height={46} rx={12} fill={faint} />
    <Circle cx={80} cy={60} r={13} fill={paper} />
    <Path d="M61 122V96a19 19 0 0 1 38 0v26z" fill={blue} />
    <Circle cx={140} cy={60} r={13} fill={paper} />
    <Path d="M121 122V96a19 19 0 0 1 38 0v26z" fill={teal} />
    <Circle cx={110} cy={85} r={10} fill={paper} />
    <Path d="M96 122v-10a14 14 0 0 1 28 0v10z" fill={warm} />
    <Path
      d="M40 112a8 8 0 0 1 16 0v10h108v-10a8 8 0 0 1 16 0v26a6 6 0 0 1-6 6H46a6 6 0 0 1-6-6z"
      fill={paper}
    />
    <Path d="M56 144v10M164 144v10" />
  </G>
));

export function DemographicHeader() {
  const { t } = useTranslation();
  return (
    <SettingsIntro
      testID="demographic-header"
      textTestID="demographic-data"
      picture={<FamilyOnCouchPicture width={160} height={130} testID="family-on-couch-image" />}
      title={t('screens.demographicData.title')}
      description={t('screens.demographicData.raceEthnicityBody')}
    />
  );
}
