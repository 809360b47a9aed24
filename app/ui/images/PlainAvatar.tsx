import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';

export type PlainAvatarProps = { imageUrl: string | null; name: string; size: number; borderRadius?: number };

/** An avatar for lists that show hundreds of them. It is round unless `borderRadius` is given. */
export function PlainAvatar(props: PlainAvatarProps) {
  const Avatar = props.borderRadius === undefined ? Nork__UI_AvatarCircle : Nork__UI_AvatarSquare;
  // A reused view would show the last person's photo until the next has loaded.
  return <Avatar key={props.imageUrl} {...props} />;
}
