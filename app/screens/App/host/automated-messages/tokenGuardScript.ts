/**
 * Runs in the document of the editing view, which knows the element that is edited as `editor`. One Backspace
 * removes a pill whole, the caret never rests in one, and nothing but text and pills gets in.
 */
export const tokenGuardScript = `
  function isToken(node) {
    return !!node && node.nodeName === 'IMG' && node.hasAttribute('data-token');
  }

  function findTokenBefore(node, offset) {
    if (isToken(node)) return node;
    var before = node.nodeType === Node.TEXT_NODE
      ? offset === 0 && node.previousSibling
      : offset > 0 && node.childNodes[offset - 1];
    return isToken(before) ? before : null;
  }

  editor.addEventListener('keydown', function (event) {
    var selection = document.getSelection();
    if (event.key !== 'Backspace' || !selection.rangeCount || !selection.isCollapsed) return;
    var range = selection.getRangeAt(0);
    var token = findTokenBefore(range.startContainer, range.startOffset);
    if (!token) return;
    event.preventDefault();
    range.selectNode(token);
    // Unlike a plain removal, this is reported as a change and can be undone.
    document.execCommand('delete');
  });

  document.addEventListener('selectionchange', function leaveToken() {
    if (!editor.isConnected) return document.removeEventListener('selectionchange', leaveToken);
    var selection = document.getSelection();
    var node = selection.rangeCount && selection.getRangeAt(0).startContainer;
    if (!isToken(node) || !editor.contains(node)) return;
    var caret = document.createRange();
    caret.setStartAfter(node);
    selection.removeAllRanges();
    selection.addRange(caret);
  });

  editor.addEventListener('beforeinput', function (event) {
    if (/^(format|insertFromDrop)/.test(event.inputType)) event.preventDefault();
  });

  // As plain text an image is nothing, and a message that was cut and pasted would have lost its variables.
  ['copy', 'cut'].forEach(function (type) {
    editor.addEventListener(type, function (event) {
      var selection = document.getSelection();
      if (!selection.rangeCount || selection.isCollapsed) return;
      var copied = document.createElement('div');
      copied.appendChild(selection.getRangeAt(0).cloneContents());
      copied.querySelectorAll('img[data-token]').forEach(function (token) {
        token.replaceWith(token.getAttribute('data-token'));
      });
      document.body.appendChild(copied);
      event.clipboardData.setData('text/plain', copied.innerText);
      copied.remove();
      event.preventDefault();
      if (type === 'cut') document.execCommand('delete');
    });
  });
`;
