/** What a text's field lets its screen do: show the assistant's next proposal. */
export type RewriteHandle = { rewrite(): void };
