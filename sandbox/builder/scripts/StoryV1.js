/**
 * Finds one post among the inbox messages of the engagement service and draws it with that
 * service's component. The service is set up once, when the script runs, and serves every post.
 */
const { React, TLApp, TLEngagement } = globalThis.tessel;

const { engagementService, EngagementComp } = TLEngagement(TLApp.env.app.engagementLegacy);

/** A post of the magazine, which opens its story like on Home. */
globalThis.import = ({ post }) => {
  const [content, setContent] = React.useState();
  React.useEffect(() => {
    // The profile is awaited before the messages are asked for. If no message has the id, the
    // content stays undefined and nothing is drawn.
    const load = async () => {
      await engagementService.getProfile();
      const posts = await engagementService.getInboxMessages({});
      setContent(posts.find(({ id }) => id === post)?.message.content);
    };
    load().catch(console.warn);
  }, [post]);
  const json = { private_blocks: [{ id: post, ...content }] };
  return (
    content && React.createElement(EngagementComp, { json, discoverPath: '/discover', noScrollView: true })
  );
};
