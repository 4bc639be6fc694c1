import { Button } from '@ui/components/Button';
import { IconButton } from '@ui/components/IconButton';
import { Link } from '@ui/components/Link';
import { LoadMoreButton } from '@ui/components/LoadMoreButton';
import { PdfDocumentLink } from '@ui/components/PdfDocumentLink';
import { PhoneNumber } from '@ui/components/PhoneNumber';
import { ScreenBackButton } from '@ui/components/ScreenBackButton';
import { ScreenButtonText } from '@ui/components/ScreenButtonText';
import type { ButtonVariant } from '@ui/components/buttonStyles';
import { SearchIcon } from '@ui/icons/SearchIcon';
import { Column, Row } from '@ui/primitives/Box';
import { Paragraph } from '@ui/primitives/Paragraph';
import { Spinner } from '@ui/primitives/Spinner';

import { GalleryPage, Sample } from './GalleryPage';

const variants: ButtonVariant[] = ['primary', 'secondary', 'tertiary', 'quaternary'];
const nothing = () => undefined;

export const ControlsGallery = () => (
  <GalleryPage>
    <Sample name="Button">
      {variants.map((variant) => (
        <Row key={variant} gap="$2" flexWrap="wrap">
          <Button variant={variant} buttonText={variant} onPress={nothing} testID={`button-${variant}`} />
          <Button variant={variant} buttonText="Disabled" disabled />
        </Row>
      ))}
      <Button buttonText="Search for a provider in your plan’s network near your home" onPress={nothing} />
      <Button icon={<Spinner color="$white" />} buttonText="Signing in" onPress={nothing} />
      <Button variant="secondary">Label as content</Button>
    </Sample>
    <Sample name="IconButton, ScreenBackButton, ScreenButtonText">
      <Row gap="$3" alignItems="center">
        <IconButton aria-label="Search" icon={<SearchIcon color="#fff" />} onPress={nothing} />
        <IconButton aria-label="Search" variant="tertiary" icon={<SearchIcon />} onPress={nothing} />
        <ScreenBackButton onPress={nothing} />
        <Button variant="tertiary">
          <ScreenButtonText title="Save" />
        </Button>
        <Button variant="tertiary" disabled>
          <ScreenButtonText title="Save" disabled />
        </Button>
      </Row>
    </Sample>
    <Sample name="Link">
      <Link onPress={nothing}>Change your plan</Link>
      <Link underline externalLink onPress={nothing}>
        Legal and privacy
      </Link>
      <Link externalLink disabled>
        Not available
      </Link>
      <Paragraph>
        Read the{' '}
        <Link inline underline externalLink fontSize={16} onPress={nothing}>
          terms of use
        </Link>{' '}
        before you sign up for the program.
      </Paragraph>
    </Sample>
    <Sample name="PdfDocumentLink, PhoneNumber">
      <PdfDocumentLink name="Explanation of benefits" onPress={nothing} />
      <Paragraph>
        See <PdfDocumentLink inline name="Order form" onPress={nothing} />
      </Paragraph>
      <PhoneNumber phoneNumber="18005551234" />
      <PhoneNumber phoneNumber="8005551234" displayLeadingIcon />
    </Sample>
    <Sample name="LoadMoreButton">
      <Column>
        <LoadMoreButton onPress={nothing} />
        <LoadMoreButton isLoading />
      </Column>
    </Sample>
  </GalleryPage>
);
