// Runs the program that is named first, whose own servers then answer only this machine's pages, as the sandbox does.
const { Server } = require('node:http');
const { isLocal } = require('tsx/cjs/api').require('../../sandbox/http/isLocal.ts', __filename);

const { emit } = Server.prototype;
Server.prototype.emit = function (event, request, answer, ...rest) {
  const isForeign = (event === 'request' || event === 'upgrade') && !isLocal(request);
  return isForeign ? answer.destroy() : emit.call(this, event, request, answer, ...rest);
};

process.argv.splice(1, 1);
require(process.argv[1]);
