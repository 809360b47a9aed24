/*
 * Fills the restaurants workspace with message boards, posts, comments and documents to read or
 * confirm. Small builders produce the nested nodes of a post's body, and the closures inside
 * create add the records, sharing one workspace context and one clock. Order matters: people join
 * a board before its posts are written, because a post takes its readers from the member list, and
 * a post has to exist before comments and notices can carry its id.
 */
import { addMinutes, defineSample, newId } from '#server/core';
import { askedReaders } from '#server/rules/documents';
import { activeMembers } from '#server/rules/members';
import { notify } from '#server/rules/messages';
import { addBoardMember } from '#server/rules/sharedBoards';
import { agreementKey, handbookKey, pictureKey } from './files';
import { type PersonName, person } from './people';
import { sampleWorkspace } from './workspaces';

const day = 24 * 60;

/**
 * A node of a rich text tree: text nodes carry text and perhaps marks, containers carry content,
 * and an image has attrs alone.
 */
type Node = { type: string; attrs?: object; content?: Node[]; text?: string; marks?: object[] };

/**
 * Without marks the key is left out altogether, since spreading false adds nothing. With
 * text('Grace', 'bold') the node gets marks [{ type: 'bold' }].
 */
const text = (value: string, ...marks: string[]): Node => ({
  type: 'text',
  text: value,
  ...(marks.length > 0 && { marks: marks.map((type) => ({ type })) }),
});
const link = (value: string, href: string): Node => ({
  type: 'text',
  text: value,
  marks: [{ type: 'link', attrs: { href, target: '_blank' } }],
});
/**
 * Plain strings turn into unmarked text nodes, so one sentence can mix strings with bold text and
 * links.
 */
const paragraph = (...content: (string | Node)[]): Node => ({
  type: 'paragraph',
  attrs: { textAlign: 'left' },
  content: content.map((part) => (typeof part === 'string' ? text(part) : part)),
});
const heading = (value: string, level = 2): Node => ({
  type: 'heading',
  attrs: { textAlign: 'left', level },
  content: [text(value)],
});
/**
 * Each item becomes a listItem around a paragraph of its own, not around bare text.
 */
const list = (type: 'bulletList' | 'orderedList', ...items: string[]): Node => ({
  type,
  content: items.map((item) => ({ type: 'listItem', content: [paragraph(item)] })),
});
const tasks = (...items: [done: boolean, text: string][]): Node => ({
  type: 'taskList',
  content: items.map(([checked, item]) => ({
    type: 'taskItem',
    attrs: { checked },
    content: [paragraph(item)],
  })),
});
const body = (...content: Node[]): Node => ({ type: 'doc', content });

/** Message boards with posts, and documents to read. */
export const boardSample = defineSample({
  create({ db: all, company, now }) {
    const context = company.in(sampleWorkspace(all, 'restaurants').id);
    const { db } = context;
    const members = activeMembers(db).map(({ id }) => id);
    // People are looked up in the outer database, while the records below are added through the
    // workspace's own db.
    const who = (name: PersonName) => person(all, name).id;
    // Fractions of a day work too: ago(5.6) goes back 8064 minutes.
    const ago = (days: number) => addMinutes(now(), -days * day);

    // Adds a board with its categories and returns its id. It joins nobody, so membership is up to
    // the caller.
    const board = (name: string, description: string | null, pinned: boolean, categories: string[]) => {
      const { id } = db.MessageBoard.add({
        name,
        description,
        pinned,
        shareWithNewHires: true,
        createdAt: ago(300),
      });
      for (const category of categories) db.MessageBoardCategory.add({ messageBoardId: id, name: category });
      return id;
    };
    const news = board('News', 'What is new in our restaurants', true, ['Menu', 'Events', 'Policies']);
    for (const id of members) addBoardMember(context, news, id);
    addBoardMember(context, news, who('owner'), 'ADMIN');
    addBoardMember(context, news, who('manager'), 'ADMIN');
    addBoardMember(context, news, who('shiftPlanner'), 'WRITE');
    const recipes = board('Kitchen Notes', 'Recipes, allergens and prep lists', false, [
      'Recipes',
      'Allergens',
    ]);
    // The const assertion keeps the names as literals; as plain strings they would not fit the
    // PersonName that who expects. The manager becomes ADMIN, the other three READ.
    for (const name of ['manager', 'employee', 'inTwoWorkspaces', 'owner'] as const) {
      addBoardMember(context, recipes, who(name), name === 'manager' ? 'ADMIN' : 'READ');
    }
    board('Management', null, false, []);

    // Adds one post and returns the record, whose id and title later steps use. The blocks are
    // unknown because one caller passes JSON text and the others a node tree. Without options the
    // post is published and needs no confirmation, and its author is the one reader.
    const post = (
      boardId: string,
      author: PersonName,
      daysAgo: number,
      title: string,
      blocks: unknown,
      { category, confirm = false, read = [] as PersonName[], draft = false } = {} as {
        category?: string;
        confirm?: boolean;
        read?: PersonName[];
        draft?: boolean;
      },
    ) => {
      const createdAt = ago(daysAgo);
      // A snapshot of the members at this moment: whoever joins the board afterwards is neither
      // asked nor listed in notifyUserIds. The author is left out of asked, but counts as a reader
      // from the start.
      const readers = db.MessageBoardsMember.list({ boardId }).map(({ userId }) => userId);
      const asked = readers.filter((id) => id !== who(author));
      // If confirmation is required, every third person asked has already given it, with growing
      // delays: index 0 after 45 minutes, index 3 after 96, index 6 after 147. The employee is
      // exempt from this, so that account still has the message to confirm.
      return db.MessageBoardPost.add({
        boardId,
        authorId: who(author),
        title,
        blocks,
        state: draft ? 'DRAFT' : 'PUBLISHED',
        categoryId: db.MessageBoardCategory.find({ messageBoardId: boardId, name: category })?.id ?? null,
        acknowledgementRequired: confirm,
        acknowledgements: confirm
          ? askedReaders(asked, createdAt).map((entry, index) =>
              index % 3 === 0 && entry.userId !== who('employee')
                ? { ...entry, acknowledgedAt: addMinutes(createdAt, 45 + index * 17) }
                : entry,
            )
          : [],
        notifyUserIds: asked,
        pinnedAt: null,
        readers: Object.fromEntries([author, ...read].map((name) => [who(name), createdAt])),
        createdAt,
        updatedAt: createdAt,
      });
    };
    post(
      news,
      'owner',
      21,
      'How we share tips',
      // Older posts hold their text as JSON text.
      JSON.stringify(
        body(
          paragraph('Tips are pooled for each service and shared by hours worked.'),
          list(
            'orderedList',
            'The shift lead counts the pool at closing.',
            'Payroll adds your share to your pay.',
          ),
          paragraph('Questions? Ask ', text('Grace', 'bold'), '.'),
        ),
      ),
      { category: 'Policies', read: ['manager', 'employee', 'shiftPlanner', 'payroll'] },
    );
    const terrace = post(
      news,
      'manager',
      6,
      'The terrace opens!',
      body(
        {
          type: 'image',
          attrs: { src: company.files.url(pictureKey('terrace')), width: 'auto', align: 'mx-auto' },
        },
        paragraph(
          'From this weekend on we serve outside, ',
          text('Thursday to Sunday from 5 PM', 'bold'),
          '.',
        ),
        heading('Before you open'),
        tasks([true, 'Wipe tables and chairs'], [false, 'Check the heaters'], [false, 'Put out the menus']),
        paragraph('The forecast: ', link('weather.gov', 'https://www.weather.gov/')),
      ),
      { category: 'Events', read: ['owner', 'shiftPlanner'] },
    );
    // The one post here that asks for confirmation. It is kept because the notice further down
    // repeats its title and links to its id.
    const allergens = post(
      news,
      'owner',
      2,
      'New allergen cards: please confirm',
      body(
        paragraph('Every dish now has a card with its allergens. Please read them before your next shift.'),
        list('bulletList', 'Cards hang beside the pass', 'Ask the kitchen whenever you are not sure'),
        {
          type: 'blockquote',
          content: [paragraph('“I think so” is not an answer to a guest with an allergy.')],
        },
      ),
      { category: 'Policies', confirm: true },
    );
    post(
      recipes,
      'manager',
      4,
      'Squash with sage butter',
      body(
        heading('For 20 portions', 3),
        list(
          'bulletList',
          '6 kg kabocha squash',
          '500 g butter',
          '2 bunches of sage',
          'Sea salt, black pepper',
        ),
        paragraph('Roast at 200 °C until the edges are dark. Brown the butter, then add the sage.'),
      ),
      { category: 'Recipes', read: ['inTwoWorkspaces'] },
    );
    post(recipes, 'manager', 1, 'Prep list for the wedding', body(paragraph('Still to be written')), {
      draft: true,
    });

    const comment = (name: PersonName, postId: string, daysAgo: number, content: string) =>
      db.Comment.add({
        commentableType: 'MESSAGE_BOARD_POST',
        commentableId: postId,
        authorId: who(name),
        content,
        systemGenerated: false,
        data: null,
        attachments: [],
        createdAt: ago(daysAgo),
        updatedAt: ago(daysAgo),
      });
    // Both comments have to be younger than the post, which is 6 days old. At 5.6 and 5.5 days the
    // answer follows the question by 144 minutes.
    comment('shiftPlanner', terrace.id, 5.6, 'I can’t wait! Do we have enough blankets?');
    comment('manager', terrace.id, 5.5, 'Thirty of them, in the cupboard by the door.');
    // Passes the whole list of active members, unlike asked in post, which drops the author. The
    // time matches the age of the post, 2 days.
    notify(context, members, {
      title: allergens.title,
      text: 'Helen Marsh asks you to read and confirm this message.',
      path: `message_board_posts/${allergens.id}`,
      by: who('owner'),
      at: ago(2),
    });

    // An empty readerIds stands for the whole team: the type becomes TEAM, and both the notice and
    // any requests to confirm go to all active members, while the stored list stays empty. With
    // ids the document is PERSONAL and concerns just those readers.
    const document = (name: string, file: string, readerIds: string[], confirm: boolean, daysAgo: number) => {
      const createdAt = ago(daysAgo);
      const { id } = db.Document.add({
        name,
        state: 'PUBLISHED',
        archived: false,
        assignmentType: readerIds.length > 0 ? 'PERSONAL' : 'TEAM',
        creatorId: who('owner'),
        readerIds,
        acknowledgementRequired: confirm,
        acknowledgements: confirm ? askedReaders(readerIds.length > 0 ? readerIds : members, createdAt) : [],
        documentAttachments: [{ id: newId(), attachment: file }],
        createdAt,
        updatedAt: createdAt,
      });
      notify(context, readerIds.length > 0 ? readerIds : members, {
        title: name,
        text: confirm ? 'Please read and confirm this document.' : 'There is a new document for you.',
        path: `documents/${id}`,
        by: who('owner'),
        at: createdAt,
      });
    };
    // The handbook goes to the team and asks everybody to confirm; the agreement goes to the
    // employee alone and asks for nothing.
    document('Staff Handbook', handbookKey, [], true, 1.2);
    document('Work Agreement', agreementKey, [who('employee')], false, 2.4);
  },
});
