// The desktop page around the app: a phone on the water, and who you can be in it.
(() => {
  const PHONE_HEIGHT_WITH_MARGIN = 900;

  document.getElementById('root').remove();
  document.getElementById('launch-screen').remove();
  document.body.insertAdjacentHTML(
    'afterbegin',
    `<main class="stage">
      <section class="about">
        <h1>Lagunex</h1>
        <p class="line">Pools, courts and hot tubs, yours by the hour.</p>
      </section>
      <div class="berth"><div class="phone"><iframe title="The Lagunex app"></iframe></div></div>
    </main>`,
  );

  const phone = document.querySelector('iframe');
  // Not `src`: a browser may refuse to frame a page in itself that way.
  phone.contentWindow.location.replace(location.href);
  phone.addEventListener('load', () => phone.contentWindow.focus());

  function scaleToWindow() {
    document.documentElement.style.setProperty(
      '--scale',
      Math.min(1, innerHeight / PHONE_HEIGHT_WITH_MARGIN),
    );
  }
  scaleToWindow();
  addEventListener('resize', scaleToWindow);

  function element(tag, ...children) {
    const made = document.createElement(tag);
    made.append(...children);
    return made;
  }

  function showAccounts({ guest, host, members, newcomerPhone, verificationCode }) {
    const row = (title, ...values) =>
      element('div', element('dt', title), element('dd', ...values.map((value) => element('code', value))));
    const passwords = new Set([guest.password, host.password]);
    const panel = element(
      'aside',
      element('h2', 'Dive in with a demo account'),
      element(
        'dl',
        row('Guest', guest.phone, guest.email),
        row('Host', host.phone, host.email),
        row('Newcomer', newcomerPhone),
        row('SMS code', verificationCode),
        row('Password', ...passwords),
      ),
      element(
        'details',
        element('summary', 'Guests with a pass or membership'),
        element('dl', ...Object.values(members).map(({ holds, email }) => row(holds, email))),
      ),
    );
    document.querySelector('.about').append(panel);
  }

  // Only the sandbox has demo accounts; served from anywhere else, the page does without.
  fetch('/control/demo')
    .then((response) => response.json())
    .then(showAccounts)
    .catch(() => {});
})();
