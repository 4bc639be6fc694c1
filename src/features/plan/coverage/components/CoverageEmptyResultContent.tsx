/*
 * Fills the coverage screen when there are no plans to list, with a picture, a title and a short
 * text in a card.
 */
import { useTranslation } from 'react-i18next';

import { Card } from '@ui/components/Card';
import { ClaimsEmptyPicture } from '@ui/pictures/ClaimsEmptyPicture';
import { Column } from '@ui/primitives/Box';
import { Heading, Paragraph } from '@ui/primitives/Paragraph';

/**
 * The column grows into the free height of its parent, which is what centers the card vertically;
 * in a parent without spare height it simply sits in place.
 */
export function CoverageEmptyResultContent() {
  const { t } = useTranslation();
  return (
    <Column flexGrow={1} justifyContent="center" py={16}>
      <Card containerStackProps={{ marginHorizontal: 16, paddingVertical: 32, alignItems: 'center' }}>
        <ClaimsEmptyPicture testID="coverage-empty-result-image" />
        <Heading size="$3" textAlign="center" mt={24} mb={8} testID="coverage-empty-result-text">
          {t('screens.coverage.empty.title')}
        </Heading>
        <Paragraph textAlign="center" testID="coverage-empty-result-not-have-coverage">
          {t('screens.coverage.empty.body')}
        </Paragraph>
      </Card>
    </Column>
  );
}
