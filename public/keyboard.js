// A phone's browser lays its keyboard over the page, which then keeps to the part that is left in sight.
visualViewport?.addEventListener('resize', () => {
  if (visualViewport.scale > 1) return;
  document.getElementById('root').style.height = `${visualViewport.height}px`;
  window.scrollTo(0, 0);
  document.activeElement.scrollIntoView({ block: 'nearest' });
});

// Boxes, choices and tabs would be pressed by the enter key alone, and the space bar would scroll the page.
addEventListener('keydown', (event) => {
  if (event.key !== ' ' || !event.target.matches('[role=checkbox], [role=radio], [role=tab]')) return;
  event.preventDefault();
  if (!event.repeat) event.target.click();
});
