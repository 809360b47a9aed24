/*
 * Shows how people and channels are pictured: identicons, avatars, channel icons, progressive
 * images, user rows and groups. The same few image sources are reused throughout, so that the
 * components can be compared in the same conditions: loaded, failed, still loading and without a
 * photo. There is no state, and the rows' press handlers do nothing.
 */
import { View } from 'react-native';
import { Block, Side } from '#/ui/gallery/Blocks';
import { Nork__UI_EmojiIcon } from '#/ui/icons/Nork__UI_EmojiIcon';
import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';
import { Nork__UI_Identicon } from '#/ui/images/Nork__UI_Identicon';
import { Nork__UI_ProgressiveFastImage } from '#/ui/images/Nork__UI_ProgressiveFastImage';
import { Nork__UI_ProgressiveImage } from '#/ui/images/Nork__UI_ProgressiveImage';
import { Nork__UI_UsersGroup } from '#/ui/images/Nork__UI_UsersGroup';
import { Nork__UI_SeparatorLine } from '#/ui/lists/Nork__UI_SeparatorLine';
import { Nork__UI_UserRow } from '#/ui/lists/Nork__UI_UserRow';

/**
 * The names also serve as React keys, and the first five as user ids, so they have to differ from
 * one another.
 */
const names = ['Ann Lee', 'Ben Okafor', 'Carla Ruiz', 'Dinh Van', 'Emil Roth', 'Fatima Noor', 'Gus Hall', ''];
/**
 * Drawn 4 by 3, neither square nor round, so the avatars and image boxes have to fit a picture of
 * another shape.
 */
const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 4 3"><path fill="#7ad" d="M0 0h4v3H0z"/><circle cx="2" cy="1.5" r="1" fill="#fd6"/></svg>`;
/**
 * The encoding is needed because of the '#' in the fill colours: in an address it would start the
 * fragment and cut the drawing off there.
 */
const photo = `data:image/svg+xml,${encodeURIComponent(drawing)}`;
/**
 * The source for the failed state, a port on the device's own host.
 */
const broken = 'http://localhost:9/nothing.png';
/**
 * The source for the loading state. It depends on a connection that is neither answered nor
 * refused, so a network that rejects it quickly would show the failed state instead.
 */
const never = 'http://10.255.255.1/never.png';
const nothing = () => {};
/**
 * Named codes between colons stand beside plain emoji, so the icon component is shown with both
 * kinds. The emoji is the key in the list and may occur only once.
 */
const channels = [
  { emoji: ':nork_announcements:', color: '#FFD700' },
  { emoji: ':nork_everyone:', color: '#5856D6' },
  { emoji: ':nork_open_chat:', color: '#34C759' },
  { emoji: ':nork_private_chat:', color: '#FF2D55' },
  { emoji: '🍋', color: '#008B8B' },
  { emoji: '🎉', color: '' },
];
/**
 * Gives the row and the two variants attached to it short names for use as tags. The spread copies
 * the properties set on the component; as it comes last, a property called `UserRow` would replace
 * the component named before it.
 */
const { UserRow, AllUsersRow, NoneUserRow } = { UserRow: Nork__UI_UserRow, ...Nork__UI_UserRow };

export function GalleryPeople() {
  // Avatars are keyed by `String(url)` because one of the sources is undefined, which would
  // otherwise count as no key. The two progressive image components run through one loop with
  // identical props, so any difference on screen comes from the components. The separators take
  // their inset from the row component, which keeps them aligned if its layout changes.
  return (
    <View>
      <Block title="Identicons by name">
        <Side>
          {names.map((name) => (
            <Nork__UI_Identicon key={name} seed={name} size={48} borderRadius={24} />
          ))}
        </Side>
      </Block>
      <Block title="AvatarCircle and AvatarSquare: photo, dead address, still loading, no photo">
        <Side>
          {[photo, broken, never, undefined].map((url) => (
            <Nork__UI_AvatarCircle key={String(url)} imageUrl={url} size={56} name="Ann Lee" />
          ))}
        </Side>
        <View style={{ height: 12 }} />
        <Side>
          {[photo, broken, never, undefined].map((url) => (
            <Nork__UI_AvatarSquare key={String(url)} imageUrl={url} name="Ben Okafor" />
          ))}
        </Side>
      </Block>
      <Block title="Channels: those of every workspace, one with an emoji, one without a colour">
        <Side>
          {channels.map(({ emoji, color }) => (
            <Nork__UI_EmojiIcon key={emoji} emoji={emoji} backgroundColor={color} width={48} height={48} />
          ))}
        </Side>
      </Block>
      <Block title="ProgressiveFastImage and ProgressiveImage: loaded, loading, failed">
        {[Nork__UI_ProgressiveFastImage, Nork__UI_ProgressiveImage].map((Image, index) => (
          <View key={index === 0 ? 'fast' : 'plain'} style={{ marginBottom: 12 }}>
            <Side>
              {[photo, never, broken].map((url) => (
                <Image key={url} sourceUrl={url} width={100} height={70} radius={8} />
              ))}
            </Side>
          </View>
        ))}
      </Block>
      <Block title="UserRow" wide>
        <UserRow name="Ann Lee" avatarUrl={photo} onPress={nothing} />
        <Nork__UI_SeparatorLine marginLeft={Nork__UI_UserRow.separatorMarginLeft} />
        <UserRow name="Maximiliana Konstantinopolska-Fernandez de la Cruz y Vega" onPress={nothing} />
        <Nork__UI_SeparatorLine marginLeft={Nork__UI_UserRow.separatorMarginLeft} />
        <UserRow name="Ben Okafor" showAccessory={false} />
      </Block>
      <Block title="All and none">
        <AllUsersRow />
        <NoneUserRow />
      </Block>
      <Block title="UsersGroup">
        <Nork__UI_UsersGroup users={names.slice(0, 5).map((name) => ({ id: name, name }))} />
        <Nork__UI_UsersGroup users={[{ id: '1', name: 'Ann Lee', avatarUrl: photo }]} />
      </Block>
    </View>
  );
}
