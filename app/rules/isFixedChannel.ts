/** The workspace's own two channels are known by their icon. They stay open to everybody, and nobody leaves them. */
export const isFixedChannel = ({ emojiIcon }: { emojiIcon?: string | null | undefined }): boolean =>
  emojiIcon === ':nork_everyone:' || emojiIcon === ':nork_announcements:';
