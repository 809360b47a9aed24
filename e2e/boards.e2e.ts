import { person } from '#server/sample/people';
import { button, expect, openTab, type Phone, settle, test } from './fixtures';

const title = 'Fire drill on Friday';
const markup = '<img src=x onerror=alert(1)> ';

function using({ app }: Pick<Phone, 'app'>) {
  async function tap(...names: (string | RegExp)[]) {
    for (const name of names) {
      await settle(app);
      await button(app, name).last().tap();
    }
  }
  return {
    button: (name: string | RegExp) => button(app, name),
    tap,
    text: (words: string | RegExp) => app.getByText(words, { exact: true }),
    async openBoards() {
      await openTab(app, 'Inbox');
      await app.getByRole('tab', { name: /Message Boards/ }).tap();
    },
  };
}

test('a post is published, confirmed, commented and corrected', async ({
  app,
  back,
  company,
  secondPhone,
  signIn,
}) => {
  test.slow();
  const stored = () => company.db.MessageBoardPost.find(({ title: name }) => name.startsWith(title));
  const phone = await secondPhone();
  const marcus = using(phone);

  await test.step('the manager writes it', async () => {
    await phone.signIn('manager');
    await marcus.openBoards();
    await marcus.tap(/^Kitchen Notes/, 'More options', 'Create New Message');
    await phone.app.getByPlaceholder('Message title').fill(title);
    await phone.app.getByRole('switch', { name: 'Acknowledgement required' }).tap();
    await marcus.tap('Message content...');
    const editor = phone.app
      .frameLocator('iframe[title="Message content..."]')
      .locator('[contenteditable=true]');
    // The editor is a download of its own.
    await editor.click({ timeout: 60_000 });
    await editor.pressSequentially(markup);
    await editor.press('ControlOrMeta+b');
    await editor.pressSequentially('Meet outside');
    await marcus.tap('Done', 'Create');
    await expect(marcus.button(/^Acknowledgements/)).toContainText('0/3');
    await expect(marcus.text('Meet outside')).toHaveCSS('font-weight', '700');
  });

  await test.step('an employee reads, confirms and comments', async () => {
    const emma = using({ app });
    await signIn('employee');
    await emma.openBoards();
    await expect(emma.button(/^Kitchen Notes 2 /)).toBeVisible();
    await emma.tap(/^Kitchen Notes/, new RegExp(`^${title} Unread`));
    await expect(emma.text(`${markup}Meet outside`)).toBeVisible();
    await emma.tap('Acknowledge message');
    await expect(emma.text(/^You acknowledged this message/)).toBeVisible();
    await emma.tap('Comment');
    await app.getByLabel('+ Add a comment').fill('I will be there');
    await emma.tap('Send');
    await expect(emma.text('I will be there')).toBeInViewport();
    await expect.poll(() => company.db.Comment.find({ content: 'I will be there' })).toBeDefined();
    // The manager's page is still open.
    await expect(marcus.text('1 COMMENT')).toBeVisible();

    await emma.tap('Back');
    await expect(emma.button(new RegExp(`^${title} By .* 1 comment Acknowledged$`))).toBeVisible();
    await settle(app);
    await back();
    await expect(emma.button(/^Kitchen Notes 1 /)).toBeVisible();
    const readers = (['manager', 'employee'] as const).map((name) => person(company.db, name).id);
    expect(Object.keys(stored()?.readers ?? {})).toEqual(readers);
  });

  await test.step('the manager corrects the title, and the formatted text comes through the editor', async () => {
    const blocks = structuredClone(stored()?.blocks);
    await marcus.tap('More options', 'Edit Message');
    await phone.app.getByPlaceholder('Message title').fill(`${title}!`);
    await marcus.tap(/Meet outside/);
    await expect(phone.app.frameLocator('iframe').locator('strong')).toHaveText('Meet outside');
    await marcus.tap('Done', 'Save');
    await expect(marcus.text(`${title}!`)).toBeVisible();
    expect(stored()?.blocks).toEqual(blocks);
    await marcus.tap(/^Acknowledgements/);
    await expect(marcus.text('1/3 acknowledged')).toBeVisible();
  });
});
