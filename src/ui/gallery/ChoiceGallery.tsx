import { useState } from 'react';

import { MemberPicker } from '@ui/components/MemberPicker';
import { SegmentedControl } from '@ui/components/SegmentedControl';
import { SegmentedControlTab } from '@ui/components/SegmentedControlTab';
import { Switch } from '@ui/components/Switch';
import { Row } from '@ui/primitives/Box';

import { GalleryPage, Sample } from './GalleryPage';

const lists = [
  { label: 'Prior Authorizations', value: 'current list' },
  { label: 'Referrals', value: 'past_list' },
];
const areas = [
  { label: 'Generic', value: 'generic' },
  { label: 'Therapeutic', value: 'therapeutic' },
  { label: 'Nonparticipating', value: 'nonparticipating' },
];
const members = [
  { id: '1', name: 'Ana Rivera', dob: '1984-02-03' },
  { id: '2', name: 'Leo Rivera', dob: '2015-10-21' },
  { id: '3', name: 'Somebody with quite a long name of several parts' },
];

export const ChoiceGallery = () => {
  const [isOn, setIsOn] = useState(true);
  const [list, setList] = useState(lists[0].value);
  const [area, setArea] = useState('therapeutic');
  return (
    <GalleryPage>
      <Sample name="Switch">
        <Row gap="$3" alignItems="center">
          <Switch aria-label="Paperless" checked={isOn} onCheckedChange={setIsOn} />
          <Switch aria-label="Offers" checked={!isOn} onCheckedChange={() => setIsOn(!isOn)} />
          <Switch aria-label="Open" variant="md" checked={isOn} onCheckedChange={setIsOn} />
          <Switch aria-label="Closed" variant="md" checked={!isOn} onCheckedChange={() => setIsOn(!isOn)} />
          <Switch aria-label="Fixed" checked disabled onCheckedChange={setIsOn} />
        </Row>
      </Sample>
      <Sample name="SegmentedControl">
        <SegmentedControl items={lists} value={list} onValueChange={setList} />
        <SegmentedControl items={areas} value={area} onValueChange={setArea} />
      </Sample>
      <Sample name="SegmentedControlTab">
        <SegmentedControlTab items={areas} value={area} onValueChange={setArea} />
      </Sample>
      <Sample name="MemberPicker">
        <MemberPicker members={members} memberIndex={1} onChange={() => undefined} />
        <MemberPicker
          heading="Medical Group for"
          members={members}
          memberIndex={2}
          onChange={() => undefined}
        />
      </Sample>
    </GalleryPage>
  );
};
