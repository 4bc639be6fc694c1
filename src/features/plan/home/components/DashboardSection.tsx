import { use, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';

import { AfterFirstPaint } from '@ui/components/AfterFirstPaint';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { Section } from '@ui/components/Section';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { Column } from '@ui/primitives/Box';

interface DashboardSectionProps {
  heading: string;
  onSeeAll: () => void;
  /** Replaces the content with an error card. */
  isError: boolean;
  errorTitle: string;
  onRetry?: () => void;
  /** On a phone the section usually starts off screen, so it doesn't delay the first paint. */
  isBelowFold?: boolean;
  children: ReactNode;
  testID?: string;
}

/** A preview of another area, which loads, fails and retries on its own. */
export function DashboardSection({
  heading,
  onSeeAll,
  isError,
  errorTitle,
  onRetry,
  isBelowFold = false,
  children,
  testID,
}: DashboardSectionProps) {
  const { t } = useTranslation();
  // Placeholders don't delay the first paint, and are skipped if the response arrives first.
  const { isLoading } = use(SkeletonContext);
  return (
    <AfterFirstPaint isEnabled={isLoading || isBelowFold}>
      <Section heading={heading} linkText={t('screens.home.seeAll')} onPressLink={onSeeAll} testID={testID}>
        {isError ? (
          <Column mx={20}>
            <HomeSectionError
              title={errorTitle}
              body={t('screens.home.section.tryAgainInFewMinutes')}
              buttonText={t('screens.home.section.tryAgain')}
              onPress={onRetry}
            />
          </Column>
        ) : (
          children
        )}
      </Section>
    </AfterFirstPaint>
  );
}
