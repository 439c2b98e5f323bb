import { TestBed } from '@angular/core/testing';
import { LinkOpenerService } from '../../../services/utils/outside/link-opener.service';
import { RichTextComponent } from './rich-text.component';

describe('RichTextComponent', () => {
  const open = vi.fn();

  const show = async (html: string | string[]): Promise<HTMLElement> => {
    TestBed.configureTestingModule({ providers: [{ provide: LinkOpenerService, useValue: { open } }] });
    const fixture = TestBed.createComponent(RichTextComponent);
    fixture.componentRef.setInput('html', html);
    await fixture.whenStable();
    return fixture.nativeElement as HTMLElement;
  };

  it('joins the pieces of a text and leaves nothing in them that runs', async () => {
    const text = await show(['<p onclick="evil()">One</p>', '<script>evil()</script><img src="x" onerror="evil()"><p>Two</p>']);
    expect(text.textContent).toBe('OneTwo');
    expect(text.innerHTML).not.toContain('evil');
  });

  it('opens a tapped link outside the app, also from a bold word within it, and not the tile around it', async () => {
    const text = await show('<a href="https://x.example/"><b>Buses</b></a>');
    const tileTapped = vi.fn();
    text.parentElement?.addEventListener('click', tileTapped);
    const tap = new MouseEvent('click', { bubbles: true, cancelable: true });
    text.querySelector('b')?.dispatchEvent(tap);
    expect(open).toHaveBeenCalledExactlyOnceWith('https://x.example/', 'plain');
    expect(tap.defaultPrevented).toBe(true);
    expect(tileTapped).not.toHaveBeenCalled();
  });
});
