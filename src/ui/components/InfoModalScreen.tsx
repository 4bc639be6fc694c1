import { useNavigation } from '@react-navigation/native';

import { BaseScreen, type BaseScreenProps } from './BaseScreen';
import { ScreenButtonText } from './ScreenButtonText';

interface InfoModalScreenProps extends Omit<BaseScreenProps, 'isModal' | 'headerLeft'> {
  doneLabel: string;
}

/** A read-only modal screen, such as a glossary. "Done" in the title bar closes it. */
export function InfoModalScreen({ doneLabel, ...screen }: InfoModalScreenProps) {
  const navigation = useNavigation();
  return (
    <BaseScreen
      {...screen}
      isModal
      headerLeft={{
        element: <ScreenButtonText title={doneLabel} testID="done-button" />,
        onPress: () => navigation.goBack(),
      }}
    />
  );
}
