import type { ReactNode } from 'react';

import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

interface SettingsIntroProps {
  picture: ReactNode;
  title: string;
  description: string;
  testID?: string;
  /** "-title" and "-description" are appended. */
  textTestID: string;
}

/** The picture and explanation at the top of a settings screen. */
export const SettingsIntro = ({ picture, title, description, testID, textTestID }: SettingsIntroProps) => (
  <Column
    testID={testID}
    alignItems="center"
    gap={8}
    p={20}
    bg="$cardBackground"
    borderBottomWidth={1}
    borderColor="$cardBorderColor"
  >
    {picture}
    <Heading fontSize={20} lineHeight={28} textAlign="center" testID={`${textTestID}-title`}>
      {title}
    </Heading>
    <Paragraph textAlign="center" testID={`${textTestID}-description`}>
      {description}
    </Paragraph>
  </Column>
);
