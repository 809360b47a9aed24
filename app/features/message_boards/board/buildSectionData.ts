import { startOfDay } from 'date-fns';

/** One section for each day on the device's clock, the latest first. */
export function buildSectionData<Post extends { createdAt: Date }>(posts: readonly Post[]) {
  const days = new Map<number, Post[]>();
  for (const post of posts) {
    const day = +startOfDay(post.createdAt);
    days.set(day, [...(days.get(day) ?? []), post]);
  }
  return [...days]
    .sort(([one], [other]) => other - one)
    .map(([day, data]) => ({ key: String(day), data, sectionData: new Date(day) }));
}
