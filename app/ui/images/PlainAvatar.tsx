import { Nork__UI_AvatarCircle } from '#/ui/images/Nork__UI_AvatarCircle';
import { Nork__UI_AvatarSquare } from '#/ui/images/Nork__UI_AvatarSquare';

export type PlainAvatarProps = { imageUrl: string | null; name: string; size: number; borderRadius?: number };

/** An avatar for lists that show hundreds of them. It is round unless `borderRadius` is given. */
export function PlainAvatar(props: PlainAvatarProps) {
  return props.borderRadius === undefined ? (
    <Nork__UI_AvatarCircle {...props} />
  ) : (
    <Nork__UI_AvatarSquare {...props} />
  );
}
