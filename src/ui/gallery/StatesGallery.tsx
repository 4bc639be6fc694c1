import { BaseSkeleton } from '@ui/components/BaseSkeleton';
import { ErrorScreen } from '@ui/components/ErrorScreen';
import { HomeSectionError } from '@ui/components/HomeSectionError';
import { LoadingScreen } from '@ui/components/LoadingScreen';
import { PdfWebView } from '@ui/components/PdfWebView';
import { SkeletonContext } from '@ui/components/SkeletonContext';
import { KelvLink, KelvParagraph, KelvSuperscriptParagraph } from '@ui/components/skeletonTexts';
import { Column, Row } from '@ui/primitives/Box';

import { GalleryPage, Sample } from './GalleryPage';

const nothing = () => undefined;
const loaded = { isLoading: false };

const SkeletonTexts = () => (
  <Column>
    <KelvParagraph mb={8}>Annual deductible</KelvParagraph>
    <KelvSuperscriptParagraph fontSize="$5">Velorin® Choice® Gold</KelvSuperscriptParagraph>
    <KelvLink onPress={nothing}>View details</KelvLink>
  </Column>
);

export const StatesGallery = () => (
  <GalleryPage>
    <Sample name="ErrorScreen">
      <ErrorScreen onRetry={nothing} />
    </Sample>
    <Sample name="LoadingScreen">
      <LoadingScreen />
    </Sample>
    <Sample name="PdfWebView">
      <PdfWebView path={null} message="Your file has downloaded." />
    </Sample>
    <Sample name="HomeSectionError">
      <HomeSectionError
        title="Claims are unavailable"
        body="We couldn’t load your claims. Try again in a few minutes."
        onPress={nothing}
      />
    </Sample>
    <Sample name="Skeleton: loading and loaded">
      <SkeletonContext value={{ isLoading: true }}>
        <SkeletonTexts />
        <Row gap="$2">
          <BaseSkeleton width={60} height={60} radius="round" />
          <BaseSkeleton width={120} height={60} variant="darker" />
        </Row>
      </SkeletonContext>
      <SkeletonContext value={loaded}>
        <SkeletonTexts />
      </SkeletonContext>
    </Sample>
  </GalleryPage>
);
