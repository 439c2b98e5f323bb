/**
 * Stands before Angular's service worker, in the same file. Before that one answers a page, it notes in a cache which version the page uses.
 * On a full phone it can't, and the browser would tell the guest that the site can't be reached.
 */
const { put } = Cache.prototype;
Cache.prototype.put = async function (request, response) {
  try {
    await put.call(this, request, response);
  } catch (error) {
    // So Angular names the cache with these notes. The last ones will do; a version whose files can't be stored must count as failed.
    if (this.name !== 'db:control' || !(await this.match(request))) throw error;
  }
};

const { respondWith } = FetchEvent.prototype;
FetchEvent.prototype.respondWith = function (answer) {
  const orFromNetwork = Promise.resolve(answer).catch(() => fetch(this.request));
  respondWith.call(this, orFromNetwork);
};
