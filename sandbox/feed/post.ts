import { readdir } from 'node:fs/promises';
import type { TagSlug } from './tags.ts';

/** A block and what is in it. Addresses of pictures, films and pages may leave out the host. */
export interface Block {
  private_type: string;
  private_blocks?: Block[];
  [field: string]: unknown;
}

export interface Post {
  title: string;
  tags: TagSlug[];
  /** In its feeds, the lowest first. */
  place: number;
  /** What is known of those whom it is for. */
  audience?: Record<string, string>;
  content: Block;
}

const folder = new URL('./posts/', import.meta.url);

async function readPosts() {
  const files = (await readdir(folder)).sort();
  const posts = await Promise.all(
    files.map(async (file) => {
      const { post }: { post: Post } = await import(new URL(file, folder).href);
      return { id: file.replace('.ts', ''), ...post };
    }),
  );
  return posts.sort((one, other) => one.place - other.place);
}

let posts: ReturnType<typeof readPosts> | undefined;

/** Each file of `posts/` exports one as `post`, and names it. */
export const allPosts = () => {
  posts ??= readPosts();
  return posts;
};
