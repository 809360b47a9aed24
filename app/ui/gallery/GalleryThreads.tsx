/*
 * Shows comments and relative times with made-up people and ages. Three helpers build the data:
 * ago for a time in the past, author for a user with little more than a name, and change for one
 * altered field.
 */
import { View } from 'react-native';
import { Block } from '#/ui/gallery/Blocks';
import { Nork__UI_Comment } from '#/ui/text/Nork__UI_Comment';
import { Nork__UI_RelativeTime } from '#/ui/text/Nork__UI_RelativeTime';

/**
 * Reckons from the moment of the call, and the calls stand in the render, so a sample keeps its
 * age on a later render: ago(7200) is two hours back, ago(40 * 86_400) forty days.
 */
const ago = (seconds: number) => new Date(Date.now() - seconds * 1000);
/**
 * The name doubles as the id, so two authors of one name would count as the same user.
 */
const author = (name: string) => ({
  __typename: 'User' as const,
  id: name,
  name,
  email: null,
  avatarUrl: null,
  phoneNumber: null,
  birthday: null,
  dataState: null,
});
const change = (field: string, before: string, after: string) => ({
  __typename: 'CommentDataEntry' as const,
  field,
  before,
  after,
});

/**
 * The comments cover three forms of data: null for a person's comment, two entries for a system
 * comment with changes, and an empty array for one without.
 */
export function GalleryThreads() {
  return (
    <View>
      <Block title="Comments: of a person, of the system with changes, without" wide>
        <Nork__UI_Comment
          comment={{
            author: author('Grace Okafor'),
            content:
              'thirty blankets are in the cupboard by the door, see https://example.com/terrace for the plan.',
            createdAt: ago(50),
            systemGenerated: false,
            data: null,
          }}
        />
        <Nork__UI_Comment
          comment={{
            author: author('Maximiliane von Hohenlohe'),
            content: 'Changed the timesheet',
            createdAt: ago(7200),
            systemGenerated: true,
            data: [
              change('Start', '8:00 AM', '8:30 AM'),
              change('Break', '30 minutes', '45 minutes, taken twice because of the delivery'),
            ],
          }}
        />
        <Nork__UI_Comment
          comment={{
            author: author('Tom'),
            content: 'Submitted the timesheet',
            createdAt: ago(40 * 86_400),
            systemGenerated: true,
            data: [],
          }}
        />
      </Block>
      <Block title="Relative time: a press tells when">
        <Nork__UI_RelativeTime time={ago(0)} />
        <Nork__UI_RelativeTime time={ago(3 * 86_400)} />
      </Block>
    </View>
  );
}
